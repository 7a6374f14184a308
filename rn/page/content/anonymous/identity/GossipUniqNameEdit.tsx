/*
 * Edits the anonymous nickname in a form that starts from the loaded one. Typing goes to the
 * form's values, the check decides whether there is a name at all, and saving sends the trimmed
 * text and then leaves with a message that it was submitted for review. The save button stays
 * disabled until something has changed. The line under the input shows the rule, or the error in
 * its place.
 */
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { NicknameInput } from '@/components/input/NicknameInput'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { saveNickname } from '@/page/content/anonymous/identity/saveIdentity'
import { getIdentifyInfo } from '@/page/content/gossip/identityApi'

/**
 * Limits the input and is quoted in the tip. The check below does not test the length.
 */
const maxLength = 10

const { Content, Tip, Foot } = makeParts((tokens, isDark) => ({
  Content: view({ padding: 16 }),
  Tip: text(
    { marginTop: 12, fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-secondary'] },
    { wrong: { color: isDark ? tokens['common-red'] : '#FF4D3C' } },
  ),
  Foot: view({ marginTop: 24 }),
}))

const box = { height: 48 }

interface Name {
  nickname: string
}

/**
 * Undefined means the field is fine. Three spaces trim to an empty text and give the message; "
 * Ann " passes.
 */
const check = ({ nickname }: Name) => ({ nickname: nickname.trim() ? undefined : '请输入昵称' })

/** The member chooses the name under which they write anonymously. */
export default function GossipUniqNameEdit() {
  const { react_id } = usePageContext()
  const identity = useRecord({ fetcher: getIdentifyInfo })
  // The nickname starts as an empty text while the identity is still loading, and also when the
  // member has none yet.
  const form = useForm<Name, unknown>({
    initial: { nickname: identity.data?.gossip_info?.nickname?.nickname ?? '' },
    check,
    // Trimmed once more because the check only looks at the text and leaves the form's value as
    // typed: " Ann " is sent as "Ann".
    save: ({ nickname }) => saveNickname(nickname.trim()),
    onSaved: () => goBack(react_id, 0, '昵称已提交审核'),
  })
  const { values, errors, isChanged, isSending, set, submit } = form
  // Used by the back button alone. After a save the page goes back directly, without passing
  // through here.
  const leave = useLeave(isChanged)
  return (
    <Page CustomTitleBar={<TitleBar title="修改昵称" leftComponent={<BackButton onPress={leave} />} />}>
      <RecordLoader record={identity}>
        {() => (
          <Content>
            <NicknameInput
              autoFocus
              maxLength={maxLength}
              style={box}
              value={values.nickname}
              onChangeText={nickname => set({ nickname })}
            />
            <Tip wrong={Boolean(errors.nickname)}>{errors.nickname ?? `最多${maxLength}个字，每30天可修改一次`}</Tip>
            <Foot>
              <Button type="button_xl_block_blue_round" disabled={!isChanged} sending={isSending} onClick={submit}>
                保存
              </Button>
            </Foot>
          </Content>
        )}
      </RecordLoader>
    </Page>
  )
}
