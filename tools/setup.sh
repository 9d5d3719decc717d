# Shared by play and test: installs the system packages that are missing, or says which, and why it couldn't.

# Slim systems lack what dotnet needs for other languages; in English, test can read its results, too.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 DOTNET_NOLOGO=1

# dotnet needs a home to write to, and not everyone has one.
[ -w ~ ] || { export HOME="$PWD/obj/home"; mkdir -p "$HOME"; }

as_root=(env)
[ "$(id -u)" -eq 0 ] || as_root=(sudo -n env)

# Waits while the system installs something itself, as it does right after its start. What apt said is in $said.
apt_get() {
  local waits=
  until said=$("${as_root[@]}" LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -qq "$@" 2>&1); do
    [[ $said == *"Could not get lock"* ]] && [ "$SECONDS" -lt 900 ] || return 1
    [ -n "$waits" ] || echo "Waiting: the system is installing something else"
    waits=1
    sleep 2
  done
}

is_installed() { dpkg-query -W -f='${Status}' "$1" 2>/dev/null | grep -q 'ok installed'; }

# Says whether they are there now.
get() {
  local missing=()
  for package in "$@"; do
    is_installed "$package" || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return 0
  if command -v apt-get >/dev/null && "${as_root[@]}" true 2>/dev/null; then
    echo "Installing ${missing[*]}"
    apt_get update
    apt_get install -y --no-install-recommends "${missing[@]}" && return 0
    echo "${said##*$'\n'}" >&2
  fi
  echo "Please install: ${missing[*]}" >&2
  return 1
}

need_game() {
  command -v dotnet >/dev/null || { echo "Please install the .NET SDK, 10 or newer, from dot.net" >&2; exit 1; }
  command -v apt-get >/dev/null || return 0
  get ca-certificates libgl1 libegl1 libgl1-mesa-dri libfontconfig1 || exit 1
  get fonts-noto-core fonts-noto-cjk || echo "Without them some languages can't be read; the game starts all the same." >&2
  # that desktop leaves it to programs to frame their windows, and may bring one of the two plugins for it
  local frame=libdecor-0-plugin-1-gtk
  is_installed "$frame" || frame=libdecor-0-plugin-1-cairo
  [[ ${XDG_SESSION_TYPE:-}${XDG_CURRENT_DESKTOP:-} != wayland*GNOME* ]] ||
    get libdecor-0-0 "$frame" || echo "Without them the window has no frame; the game starts all the same." >&2
}

has_display() { [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || [ "$(uname)" != Linux ]; }

# A display of our own, gone again when the script ends.
start_display() {
  get xvfb || exit 1
  local number
  number=$(mktemp)
  Xvfb -displayfd 3 -screen 0 1920x1080x24 -nolisten tcp 3>"$number" 2>/dev/null &
  display_process=$!
  trap 'kill "$display_process" 2>/dev/null' EXIT
  for _ in $(seq 100); do [ -s "$number" ] && break; sleep 0.1; done
  DISPLAY=":$(cat "$number")"
  rm -f "$number"
  export DISPLAY
}
