import type { ReferendumRecord } from '@/page/record/gossip/ReferendumRecord'

type Texts = [first: string, second?: string]

const valid = '投票人数超过5人，公投有效'

/** What the result of a referendum means, around what the company did to it. Lines that do not apply are left out. */
export function referendumTexts({ status = 0, vote_info }: ReferendumRecord) {
  const options = vote_info?.vote_options ?? []
  const [yes = 0, no = 0] = options.map(({ vote_count }) => vote_count)
  const results: Record<number, Texts> = {
    2: ['投票人数未超过5人，公投无效'],
    3: [valid, `赞成票最终获票${yes}票，超过50%，公投通过`],
    4: [valid, `反对票最终获票${no}票，超过50%，公投未通过`],
    5: [valid, '赞成票与反对票平票，公投无结果'],
    6: ['企业使用一票否决权，公投被否决'],
  }
  const [first, second] = results[status] ?? []
  const doubled = options.findIndex(({ is_privilage_vote }) => is_privilage_vote === 1)
  const doubling =
    doubled < 0
      ? undefined
      : `企业对本次公投${doubled === 0 ? '「赞成」' : '「反对」'}选项使用“票数加倍权”，该选项票数翻倍，最终获${options[doubled]?.vote_count ?? 0}票`
  return [first, doubling, second].filter(line => line !== undefined)
}
