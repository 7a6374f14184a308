import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { parseStranger } from '@/core/request/readReply'
import { destinationOf } from '@/core/request/requestUrl'

const rewardReply = record({ result: text, msg: text, reward_status: asItCame<unknown>() })

export interface RewardReply extends Shaped<typeof rewardReply> {}

/** Asks for the reward at the address that the ad names. Answers nothing where it is not granted. */
export async function askReward(address: string) {
  const reply = rewardReply(await ask(address))
  return reply?.result === 'ok' ? reply : undefined
}

/** Only our own hosts know the member. */
function ask(address: string) {
  const { own, url } = destinationOf(address)
  return own ? kel_get(address) : fetch(url).then(parseStranger)
}
