import { forMember } from '@/core/storage/runMemory'

/** Answers what is left in it. */
type Purse = () => Promise<{ balance?: number }>

/** Neither the answer nor the purse could be reached. */
export const unclearText = '网络异常，暂时无法确认是否支付成功，请稍后再试'

/** So long a purchase without an answer is kept in mind, in milliseconds. */
const patience = 5 * 60_000

const unanswered = forMember(() => new Map<string, { before: number; until: number }>())

/**
 * Buys something for money or coins that the server keeps, and takes at once. Where its answer is lost, what is left
 * tells: if that is less it was bought, also when this comes out only as the member tries again.
 */
export async function spendFrom<Answer>(purse: Purse, key: string, spend: () => Promise<Answer>, bought: Answer) {
  const look = () =>
    purse().then(
      ({ balance }) => balance,
      () => undefined,
    )
  const before = await look()
  const last = unanswered().get(key)
  // What is spent from now on says nothing of an earlier purchase.
  unanswered().clear()
  if (last && before !== undefined && before < last.before && Date.now() < last.until) return bought

  try {
    return await spend()
  } catch (failure) {
    if (before === undefined) throw failure
    const after = await look()
    if (after !== undefined && after < before) return bought
    unanswered().set(key, { before, until: Date.now() + patience })
    throw after === undefined ? { msg: unclearText } : failure
  }
}
