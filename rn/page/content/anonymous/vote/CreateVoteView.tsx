/*
 * Draws the form of a vote from a draft that the caller owns; it keeps no text of its own. Each
 * edit leaves as a partial draft through `change` and comes back as new props. The subject stands
 * fixed on top, with the publishing name and a counter under it, while the options and the two
 * switches scroll. The number of options decides whether one may be added or deleted.
 */
import type { Ref } from 'react'
import { KeyboardAvoidingView, ScrollView, TextInput } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { VoteOptionInput } from '@/page/content/anonymous/vote/VoteOptionInput'
import { VoteSwitch } from '@/page/content/anonymous/vote/VoteSwitch'
import {
  fewestOptions,
  longestSubject,
  mostOptions,
  type VoteDraft,
  withNewOption,
} from '@/page/content/anonymous/vote/voteDraft'
import { useOwnNickname } from '@/page/content/gossip/useOwnNickname'

interface Props {
  /**
   * The caller holds the reference because it decides when the subject takes the focus.
   */
  subjectRef: Ref<TextInput>
  draft: VoteDraft
  /** The vote becomes a post of its own. */
  publishesItself: boolean
  /**
   * Takes just the fields that differ; the caller merges them into the draft. Options are handed
   * over as a whole new array, since the draft is read-only and a change in place would not redraw
   * anything.
   */
  change: (fields: Partial<VoteDraft>) => void
  /**
   * The two settings have callbacks of their own instead of going through `change`, because their
   * taps are also recorded for tracking.
   */
  changeUpperLimit: () => void
  changeAllowDirectView: () => void
}

/**
 * `Length` is the number inside `Count` and turns red by its `over` variant. The field stops
 * typing at 40 characters, but a subject handed over by the opening page is not shortened by
 * draftFrom and can be longer.
 */
const { Frame, Subject, Under, Note, Count, Length, Body, Add, AddText } = makeParts((tokens, isDark) => ({
  Frame: part(KeyboardAvoidingView, { flex: 1, backgroundColor: tokens['bg-card'] }),
  Subject: part(TextInput, {
    minHeight: 72,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 0,
    fontSize: 18,
    lineHeight: 26,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Under: view({ flexDirection: 'row', gap: 12, margin: 16, marginTop: 4 }),
  Note: text({ flex: 1, fontSize: 12, color: tokens['common-secondary'] }),
  Count: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  Length: text(
    { fontSize: 12, color: isDark ? tokens['common-tertiary'] : '#AFB1BC' },
    { over: { color: isDark ? tokens['common-red'] : '#FF001F' } },
  ),
  Body: view({ paddingHorizontal: 16, paddingBottom: 16 + PADDING_BOTTOM }),
  Add: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, height: 44 }),
  AddText: text({ fontSize: 15, color: tokens['common-blue'] }),
}))

/** Where a vote is written: its subject, its options, and who may do what. */
export function CreateVoteView({ subjectRef, draft, publishesItself, change, ...settings }: Props) {
  const { tokens } = useTheme()
  // Hooks may not be called conditionally, so the name is fetched even where it is not shown, that
  // is, where the vote goes back to the page that asked for it.
  const nickname = useOwnNickname()
  // `input_index` counts from 1 and is compared with the place of each option. Adding to two
  // options sets it to 3, so the third input mounts with the focus. Deleting sets it back to 0, so
  // that no input is marked for a focus that belonged to the old order.
  const { subject, options, input_index, upperLimit, allowDirectView } = draft
  // Both limits depend on this: with 2 options the inputs get no onDelete, with 10 the button for
  // adding is left out. Inputs are keyed by place, so deleting option 2 of 4 moves the later texts
  // up and unmounts the last input.
  const { length } = options
  return (
    <Frame behavior={isIOS() ? 'padding' : 'height'}>
      <Subject
        ref={subjectRef}
        accessibilityLabel="投票主题"
        multiline
        maxLength={longestSubject}
        placeholder="投票主题（40字）"
        placeholderTextColor={tokens['common-tertiary']}
        value={subject}
        onChangeText={subject => change({ subject })}
      />
      <Under>
        <Note numberOfLines={1}>{publishesItself ? `以“${nickname}”发布` : ''}</Note>
        <Count>
          <Length over={subject.length > longestSubject}>{subject.length}</Length>/{longestSubject}
        </Count>
      </Under>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Body>
          {options.map(({ option_content }, index) => (
            <VoteOptionInput
              // biome-ignore lint/suspicious/noArrayIndexKey: options are what stands at their place
              key={index}
              position={index + 1}
              value={option_content}
              autoFocus={index + 1 === input_index}
              onChange={option_content => change({ options: options.with(index, { option_content }) })}
              onDelete={
                length > fewestOptions
                  ? () => change({ options: options.toSpliced(index, 1), input_index: 0 })
                  : undefined
              }
            />
          ))}
          {length < mostOptions ? (
            <Add onPress={() => change(withNewOption(draft))}>
              <IconPicture kind="plus" size={16} color={tokens['common-blue']} />
              <AddText>添加选项</AddText>
            </Add>
          ) : null}
          <VoteSwitch title="允许多选" switchOn={upperLimit === -1} onPress={settings.changeUpperLimit} />
          <VoteSwitch
            title="允许直接查看结果"
            switchOn={Boolean(allowDirectView)}
            onPress={settings.changeAllowDirectView}
          />
        </Body>
      </ScrollView>
    </Frame>
  )
}
