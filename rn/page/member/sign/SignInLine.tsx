/*
 * Shows one line of the member's card that either offers the daily sign-in or, once it is done,
 * tells the influence. The rank from the card gives the starting state, and `useDailySignIn` does
 * the signing in and returns the state, the notice and whether a request is running. The line
 * draws only what the hook returns, apart from the influence, which comes straight from `rank`.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { convertWan } from '@/core/util/counts'
import type { MemberCard } from '@/page/member/memberCard'
import { useDailySignIn } from '@/page/member/sign/useDailySignIn'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /**
   * When absent, the member counts as not signed in, with an influence of 0.
   */
  rank?: MemberCard['rank_info']
  turn: number
  /** Loads the card again. Answers whether the member has signed in today. */
  reload: () => Promise<boolean>
}

const { Line, Words, Notice } = makeParts((tokens, isDark) => ({
  Line: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Notice: text({
    flexShrink: 1,
    paddingHorizontal: 8,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: isDark ? memberColor.champagne : memberColor.gold,
    backgroundColor: isDark ? tokens['bg-page'] : '#FEF7EE',
  }),
}))

/** Whether the member has signed in today, and what that has brought. */
export function SignInLine({ rank = {}, turn, reload }: Props) {
  const { signed_today, influence = 0 } = rank
  // `isSigned` from the hook, not `signed_today`, decides between the button and the influence;
  // `signed_today` is merely passed in, as a boolean.
  const { isSigned, notice, isSending, signIn } = useDailySignIn({ isSigned: Boolean(signed_today), turn, reload })
  return (
    <Line>
      <Words numberOfLines={1}>
        {isSigned ? `今日已签到 · 影响力 ${convertWan(influence)}` : '每日签到，提升影响力'}
      </Words>
      {notice ? <Notice numberOfLines={1}>{notice}</Notice> : null}
      {isSigned ? null : (
        <Button type="button_xs_exact_gold_round" sending={isSending} onClick={signIn}>
          签到
        </Button>
      )}
    </Line>
  )
}
