/*
 * Shows the form for a topic and ties together its names, its draft, its sending and the way out.
 * The first values come from the topic being edited or from a stored draft; after that
 * `useSendTopic` holds them, and each field writes back through `set`. Leaving goes through
 * `useLeaveTopic`, which gets the same values and whether they were sent. Drafts are kept apart by
 * `isAnonymous`.
 */
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { TextRow } from '@/components/input/TextRow'
import { TitledBox } from '@/components/layout/TitledBox'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import type { TopicForm, WrittenTopic } from '@/page/content/topic/api/globalTopicApi'
import { TopicCreateRules } from '@/page/content/topic/create/TopicCreateRules'
import { TopicCreateStorage } from '@/page/content/topic/create/TopicCreateStorage'
import { firstName, hasText, mostOf } from '@/page/content/topic/create/topicFormRules'
import { UserRoleChoice } from '@/page/content/topic/create/UserRoleChoice'
import { type UserRole, useAllUserRole } from '@/page/content/topic/create/useAllUserRole'
import { useLeaveTopic } from '@/page/content/topic/create/useLeaveTopic'
import { type TopicOrigin, useSendTopic } from '@/page/content/topic/create/useSendTopic'
import { TipGuide } from '@/page/content/topic/piece/TipGuide'
import { TopicCreateTipManager } from '@/page/content/topic/piece/TipGuideManager'

interface Props extends TopicOrigin {
  react_id: string
  /** The topic that is edited, as it was last handed in. */
  data?: WrittenTopic
  /** In the place of the names that the deployment offers. */
  userRoles?: readonly UserRole[]
}

/**
 * The foot falls back to a padding of 12 where `PADDING_BOTTOM` is 0.
 */
const { Fields, Hint, Foot } = makeParts(tokens => ({
  Fields: view({ overflow: 'hidden', margin: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Hint: text(
    { paddingHorizontal: 16, paddingBottom: 12, fontSize: 12, color: tokens['common-tertiary'] },
    { over: { color: tokens['common-red'] } },
  ),
  Foot: view({
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: PADDING_BOTTOM || 12,
    backgroundColor: tokens['bg-card'],
  }),
}))

/** A new topic, or one that is handed in again. */
export function TopicCreateForm({ react_id, data, userRoles, ...origin }: Props) {
  // Compares with undefined, so an id of 0 would count as an edit here; the route has to turn it
  // into no id beforehand.
  const isEdit = origin.id !== undefined
  // A circle or an anonymous post makes the topic anonymous, while `fid` alone does not: `webcid`
  // 302 gives true, a lone `fid` false.
  const isAnonymous = Boolean(origin.webcid || origin.gid || origin.egid)
  const roles = useAllUserRole(userRoles)
  const draft = useDraft(isEdit, isAnonymous)
  // An edited topic goes before a draft. For a new one this is undefined until storage has
  // answered, and no name is worked out in that time.
  const written = data ?? draft
  const { topic_name = '', topic_desc = '' } = written ?? {}
  // Once both are known: no other name follows it.
  const username_type = roles && written && firstName(roles, written, { isEdit, isAnonymous })

  // `initial` changes after the first render: empty texts at first, then those of the draft, with
  // a name once the names are known too. `before` is passed for an edit alone, where sending needs
  // a change.
  const { values, isSubmitted, isSending, set, submit } = useSendTopic({
    ...{ react_id, origin, isAnonymous, before: isEdit ? data : undefined },
    initial: { topic_name, topic_desc, username_type },
  })
  const leave = useLeaveTopic({ react_id, isEdit, isAnonymous, isSubmitted, values })
  const write = (text: Partial<Pick<TopicForm, 'topic_name' | 'topic_desc'>>) => {
    // `values` is still that of the current render, so the check below lays the new text over it.
    // With the name "a" and no description, deleting the "a" leaves both empty and clears the
    // draft.
    set(text)
    // Who empties the form wants nothing of it back.
    if (!isEdit && !hasText({ ...values, ...text })) TopicCreateStorage.clearEditDataStorage(isAnonymous)
  }
  const choose = (username_type: number) => {
    // Remembered in the open alone, so that a name chosen in a circle does not become the first
    // one elsewhere. An edit in the open is remembered too.
    if (!isAnonymous) TopicCreateStorage.saveUserNameType(username_type)
    set({ username_type })
  }
  return (
    <Page
      CustomTitleBar={
        <TitleBar title={isEdit ? '编辑话题' : '创建话题'} leftComponent={<BackButton onPress={leave} />} />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        {isEdit ? null : (
          <TipGuide
            manager={TopicCreateTipManager}
            title="名称越具体，越容易通过审核"
            arrowDirection="down"
            style={guide}
          />
        )}
        <Fields>
          <TextRow
            title="话题名称"
            placeholder="想和大家聊什么"
            value={values.topic_name}
            onChangeText={topic_name => write({ topic_name })}
          />
          <Length of={values.topic_name} most={mostOf.name} />
          <TextRow
            title="话题简介"
            placeholder="补充几句，让大家知道可以写些什么"
            value={values.topic_desc}
            onChangeText={topic_desc => write({ topic_desc })}
          />
          <Length of={values.topic_desc} most={mostOf.desc} />
        </Fields>
        {roles?.length ? (
          <TitledBox title="创建身份" style={block} contentWrapperStyle={wholeWidth}>
            <UserRoleChoice roles={roles} chosen={values.username_type} onChoose={choose} />
          </TitledBox>
        ) : null}
        <TopicCreateRules style={block} />
      </ScrollView>
      <Foot>
        <Button
          type="button_xl_block_blue_round"
          disabled={!values.topic_name.trim()}
          sending={isSending}
          onClick={submit}
        >
          {isEdit ? '重新提交审核' : '提交审核'}
        </Button>
      </Foot>
    </Page>
  )
}

const guide = {
  position: 'relative',
  alignSelf: 'flex-start',
  marginTop: 12,
  marginLeft: 28,
  marginBottom: -6,
} as const
const block = { marginHorizontal: 16, marginBottom: 20 }
/** Four names stand in a row. */
const wholeWidth = { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' }

/**
 * Turns red above the limit, not at it: 20/20 is fine, 21/20 is over. It cuts nothing off.
 * `length` counts UTF-16 units, so many emoji count as two or more.
 */
const Length = ({ of: { length }, most }: { of: string; most: number }) => (
  <Hint over={length > most}>{`${length}/${most}`}</Hint>
)

/** What was left unsent. It comes into the form a moment after that has opened. */
function useDraft(isEdit: boolean, isAnonymous: boolean) {
  const [draft, setDraft] = useState<WrittenTopic>()
  useEffect(() => {
    // An edit starts from the topic itself and must not pick up the draft of a new one.
    if (isEdit) return
    let isHere = true
    // Storage may answer after the form has closed or `isAnonymous` has changed; the flag drops
    // such a late draft, which would otherwise land in the wrong form.
    TopicCreateStorage.getData(isAnonymous).then(kept => isHere && setDraft(kept))
    return () => {
      isHere = false
    }
  }, [isEdit, isAnonymous])
  return draft
}
