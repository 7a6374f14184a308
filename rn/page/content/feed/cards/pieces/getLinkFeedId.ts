import { fromQuery } from '@/core/util/query'

const gossipPaths = [/\/web\/gossip_detail\/(\d+)\?/, /n\/content\/gossip-detail\/(\d+)\?/]

/** Which post or anonymous post a link leads to. The id is -1 when it names none. */
export function getLinkFeedId(link: string): { type: 'gossip' | 'feed'; id: number } {
  const at = link.indexOf('?')
  const { gid, fid } = at < 0 ? {} : fromQuery(link.slice(at + 1))
  const gossipId = gossipPaths.map(path => path.exec(link)?.[1]).find(Boolean) || gid
  return { type: gossipId ? 'gossip' : 'feed', id: numberOf(gossipId || fid) }
}

const numberOf = (id = '') => (/^\d+$/.test(id) ? Number(id) : -1)
