/** From the lower bound on, up to the upper one. */
export type LevelRange = readonly [number, number]

const end = 999_999
const common: readonly LevelRange[] = [
  [0, 1],
  [1, 100],
  [100, 300],
  [300, 1000],
  [1000, 3000],
  [3000, 10_000],
]
const standard: readonly LevelRange[] = [...common, [10_000, end]]
const extended: readonly LevelRange[] = [...common, [10_000, 300_000], [300_000, end]]

const names = ['', '白银', '黄金', '铂金', '钻石', '蓝钻', '星钻', '皇冠', '至尊']

/** By the kind of membership. */
const tableOf = (kind?: number) => (kind === 6 || kind === 10 ? extended : standard)

/** By a level that lies in the table. */
const rangeOf = (table: readonly LevelRange[], level: number) => table[level] as LevelRange

const nameOf = (level: number) => names[level] ?? ''
const clamp = (level: number, top: number) => Math.min(Math.max(level, 0), top)

export const getMaxLevel = (kind?: number) => tableOf(kind).length - 1

export const getFullName = (level: number) => `V${level}${nameOf(level)}`

export function getLevelInfo(wanted: number, kind?: number) {
  const maxLevel = getMaxLevel(kind)
  const level = clamp(wanted, maxLevel)
  const range = rangeOf(tableOf(kind), level)
  const [minScore, bound] = range
  return { maxLevel, level, minScore, maxScore: bound - 1, name: nameOf(level), fullName: getFullName(level), range }
}

/** The level of a score, and how far it is from another one. */
export function getTargetLevelInfo(score: number, wanted: number, kind?: number) {
  const table = tableOf(kind)
  const top = table.length - 1
  const level = levelOf(score, table)
  const target = clamp(wanted, top)
  const [floor, ceiling] = rangeOf(table, level)
  const [minScore] = rangeOf(table, target)
  const goal = level === top ? ceiling : minScore
  const isBeyondAll = score >= end
  return {
    currLevelInfo: { level, name: nameOf(level), fullName: getFullName(level) },
    targetLevelInfo:
      level === top ? null : { level: level + 1, minScore, name: nameOf(target), fullName: getFullName(target) },
    // Whoever is there already has come all the way.
    progress: isBeyondAll || goal <= floor ? 1 : (score - floor) / (goal - floor),
    diffScore: isBeyondAll ? 0 : goal - score,
  }
}

/** Scores beyond the table are of its top level. */
function levelOf(score: number, table: readonly LevelRange[]) {
  if (score >= end) return table.length - 1
  return Math.max(
    0,
    table.findIndex(([from, to]) => from <= score && score < to),
  )
}

export function getLevelDiff(score: number, target: number, kind?: number) {
  const { diffScore, progress } = getTargetLevelInfo(score, target, kind)
  return { diffScore, progress }
}
