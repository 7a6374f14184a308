import { getLevelInfo, getTargetLevelInfo } from '@/page/growth/level/levels'

/** The scores of a level. The top one has no end. */
export function scoresOf(wanted: number, kind?: number) {
  const { level, maxLevel, minScore, maxScore } = getLevelInfo(wanted, kind)
  if (level === maxLevel) return `${minScore} 分以上`
  return minScore === maxScore ? `${minScore} 分` : `${minScore}–${maxScore} 分`
}

/** How far a member has come from his level towards the next one. */
export function wayOn(score: number, level: number, kind?: number) {
  const { maxLevel } = getLevelInfo(level, kind)
  if (level >= maxLevel) return { words: '已是最高等级', progress: 1 }
  const { diffScore, progress } = getTargetLevelInfo(score, level + 1, kind)
  const { fullName } = getLevelInfo(level + 1, kind)
  // The server may raise the level a little later than the score.
  const words = diffScore > 0 ? `再得 ${diffScore} 分升至 ${fullName}` : `即将升至 ${fullName}`
  return { words, progress: Math.min(Math.max(progress, 0), 1) }
}
