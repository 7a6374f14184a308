import { AppConfig } from '@/core/config/AppConfig'

interface Target {
  /** As the member centre knows it: more kinds than `MemId` has. */
  targetMemId: number
  title: string
  priority: number
}

const targets: Partial<Record<string, Target>> = {
  find_job: { targetMemId: 12, title: '求职版会员', priority: 3 },
  find_network: { targetMemId: 11, title: '商务版会员', priority: 2 },
  recruit: { targetMemId: 5, title: '招聘会员', priority: 4 },
  community: { targetMemId: 11, title: '商务版会员', priority: 1 },
}

/** The membership for what somebody uses the network for. Of several intentions the weightiest counts. */
export function getTargetMemberConfig(intentions: readonly string[] = []) {
  if (!intentions[0]) return undefined
  return intentions
    .flatMap(intention => targets[intention] ?? [])
    .reduce<Target | undefined>((best, target) => (best && best.priority >= target.priority ? best : target), undefined)
}

/** Where it is sold. */
export const buildMemberPageUrl = (targetMemId: number) =>
  `${AppConfig.node}uh_memlist?target_mem_id=${targetMemId}&fr=intention_question`
