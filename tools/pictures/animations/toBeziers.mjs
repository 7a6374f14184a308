/**
 * Reads an SVG path command by command and gathers points and handles; the table tells how many
 * numbers one step of each command takes.
 */
const lengths = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, z: 0 }

/** The player's form of an SVG path without arcs: points, and the handles before and after each, relative to it. */
export function toBeziers(d) {
  const paths = []
  let path
  let [x, y] = [0, 0]
  const addPoint = (to, before = [0, 0]) => {
    path.v.push(to)
    path.i.push(before)
    path.o.push([0, 0])
    ;[x, y] = to
  }

  for (const [, letter, text] of d.matchAll(/([a-z])([^a-z]*)/gi)) {
    let command = letter.toLowerCase()
    const isRelative = command === letter
    // A minus or a second dot also begins a number: `0-11` is 0 and -11.
    const numbers = (text.match(/-?(\d*\.\d+|\d+)/g) ?? []).map(Number)
    if (!(command in lengths)) throw new Error(`No "${letter}" in paths of animations`)
    if (command === 'z') path.c = true
    // One letter may serve several steps: 12 numbers after `c` are two curves.
    for (let at = 0; at < numbers.length; at += lengths[command]) {
      const [dx, dy] = isRelative ? [x, y] : [0, 0]
      const points = []
      for (let i = at; i < at + lengths[command]; i += 2) points.push([numbers[i] + dx, numbers[i + 1] + dy])
      if (command === 'm') {
        path = { c: false, v: [], i: [], o: [] }
        paths.push(path)
        addPoint(points[0])
        // Further pairs after a move are lines, as SVG has it.
        command = 'l'
      } else if (command === 'l') addPoint(points[0])
      else if (command === 'h') addPoint([numbers[at] + dx, y])
      else if (command === 'v') addPoint([x, numbers[at] + dy])
      else {
        const last = path.v.length - 1
        // `s` leaves out its first handle, which mirrors the one before the last point: [-2, 1]
        // there gives [2, -1] here.
        const [first, second, to] = command === 'c' ? points : [[x - path.i[last][0], y - path.i[last][1]], ...points]
        path.o[last] = [first[0] - x, first[1] - y]
        addPoint(to, [second[0] - to[0], second[1] - to[1]])
      }
    }
  }
  return paths
}
