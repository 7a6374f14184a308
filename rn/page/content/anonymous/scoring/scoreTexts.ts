import { round, sumBy } from 'es-toolkit'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** What stands for a score: members give whole ones, all of them together one with a fraction. */
export const scoreText = (score?: number) => (score ? `${round(score, 1)}分` : '暂无评分')

export const ratersText = (interact_uv = 0) => `${interact_uv}人评分`

/** What the member has given: some replies say 0 beside the score itself. */
export const ownScore = ({ my_score, scoring_object }: Gossip) => my_score || scoring_object?.my_score || 0

/** What all scores under a theme come to: each member who scored counts the same. */
export function totalScore({ scoring_subject }: Gossip) {
  const scored = (scoring_subject?.scoring_objects ?? []).map(({ scoring_object }) => ({
    score: scoring_object?.final_score ?? 0,
    raters: scoring_object?.interact_uv ?? 0,
  }))
  const raters = sumBy(scored, ({ raters }) => raters)
  return raters > 0 ? sumBy(scored, ({ score, raters }) => score * raters) / raters : undefined
}

/** The member's own file while the server's copy of a new cover is on its way. */
export const coverOf = ({ pics: [first] = [] }: Gossip) => first?.local_url || first?.turl || first?.url
