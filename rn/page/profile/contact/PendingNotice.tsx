/*
 * Shows a line about an open request of the member: a friend who wants to exchange phone numbers,
 * or somebody else who wants to become a friend. Only the first can be answered here, by a button
 * that asks the viewer to agree and then confirms the exchange. With no request, or before the
 * data has arrived, it draws nothing.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { agreeToShareNumber } from '@/page/network/request/agreeToShareNumber'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import { useConfirmExchangePhone } from '@/page/profile/relation/useConfirmExchangePhone'

const { Notice, Words, Answer, AnswerText } = makeParts((tokens, isDark) => ({
  Notice: view({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    marginBottom: 8,
    paddingLeft: 16,
    borderRadius: 12,
    backgroundColor: isDark ? tokens['tag-filter-bg'] : tokens['bg-card'],
    boxShadow: '0 2px 10px rgba(21, 22, 31, 0.1)',
  }),
  Words: text({
    flex: 1,
    paddingVertical: 6,
    paddingRight: 16,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-secondary'],
  }),
  Answer: touchable({ paddingVertical: 12, paddingHorizontal: 16 }),
  AnswerText: text({ fontSize: 13, fontWeight: '600', color: tokens['common-blue'] }),
}))

/** Says what the member has asked the viewer. */
export function PendingNotice() {
  const { card } = useFetchBasic().data ?? {}
  // The empty defaults leave both flags undefined until the answer is there, so no notice appears
  // too early.
  const { frHeWantMe, frHeChgMe } = useFetchOther().data?.extro_info ?? {}
  const confirm = useConfirmExchangePhone()
  // An empty name is replaced as well as a missing one.
  const name = card?.name || '对方'
  const { send } = useSending(async () => {
    // The viewer's agreement is awaited before anything is confirmed. If confirm is not available,
    // the question is not even asked.
    if (confirm && (await agreeToShareNumber(name))) await confirm()
  })
  const isFriend = card?.dist === 1
  if (isFriend && frHeChgMe) {
    return (
      <Notice>
        <Words numberOfLines={2}>{`${name}想和你交换手机号`}</Words>
        <Answer onPress={send}>
          <AnswerText>同意</AnswerText>
        </Answer>
      </Notice>
    )
  }
  // A friend never gets the second notice: dist 1 with only frHeWantMe set draws nothing. With
  // dist 2 and frHeWantMe set, the text about the friend request appears.
  if (isFriend || !frHeWantMe) return null
  return (
    <Notice>
      <Words numberOfLines={2}>{`${name}申请加你为好友`}</Words>
    </Notice>
  )
}
