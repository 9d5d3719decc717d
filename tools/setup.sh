# Shared by play and test: installs the system packages that are missing, or says which in one line.

# Says whether they are there now.
get() {
  local missing=()
  for package in "$@"; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return 0
  local as_root=()
  [ "$(id -u)" -eq 0 ] || as_root=(sudo -n)
  if command -v apt-get >/dev/null && "${as_root[@]}" true 2>/dev/null; then
    echo "Installing ${missing[*]}"
    export DEBIAN_FRONTEND=noninteractive
    "${as_root[@]}" apt-get update -qq >/dev/null 2>&1
    "${as_root[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null 2>&1 && return 0
  fi
  echo "Please install: ${missing[*]}" >&2
  return 1
}

need_game() {
  command -v dotnet >/dev/null || { echo "Please install the .NET 10 SDK" >&2; exit 1; }
  command -v dpkg-query >/dev/null || return 0
  get libgl1 libegl1 libgl1-mesa-dri libfontconfig1 || exit 1
  get fonts-noto-core fonts-noto-cjk || echo "Without them some languages can't be read; the game starts all the same." >&2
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
