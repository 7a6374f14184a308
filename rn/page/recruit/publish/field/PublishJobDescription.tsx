/*
 * Edits the description of a position as free text, with recommended texts below that can be added
 * at a press. The position's category decides which recommendations are fetched, and each one
 * added goes through the same form value as typed text. Saving trims the text and hands it to the
 * page that asked.
 */
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { TextRow } from '@/components/input/TextRow'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useFieldPage } from '@/page/recruit/publish/data/fieldPages'
import { useFetchPreDescription } from '@/page/recruit/publish/data/useFetchPreDescription'

const { Scroll, Card, Heading, Words, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1 }),
  Card: view({ gap: 10, margin: 12, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Heading: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  Foot: view({ padding: 16 }),
}))

/** What one will do. The server has a text for each category of positions. */
export default function PublishJobDescription() {
  const { fields, answer } = useFieldPage()
  const { description = '', position_type } = fields
  // Only a string can serve as a category; any other value asks for recommendations without one.
  const category = typeof position_type === 'string' ? position_type : undefined
  // Until the texts arrive, or if none do, the list is empty and the page works as a plain text
  // field.
  const { data: recommended = [] } = useFetchPreDescription(category)
  const { values, errors, isChanged, isSending, set, submit } = useForm({
    initial: { description },
    // A text of spaces or line breaks alone counts as empty.
    check: ({ description }) => ({ description: description.trim() ? undefined : '请填写职位描述' }),
    save: ({ description }) => ({ description: description.trim() }),
    onSaved: answer,
  })
  const leave = useLeave(isChanged)
  // What is written stays above it.
  const add = (words: string) =>
    set(({ description }) => ({ description: [description, words].filter(Boolean).join('\n') }))
  // Whether a text has been added is read from the description itself and not remembered: "A"
  // added to "x" gives "x\nA", which includes "A" and disables its button. Changing a character of
  // the added words enables it again.
  return (
    <Page CustomTitleBar={<TitleBar title="职位描述" leftComponent={<BackButton onPress={leave} />} />}>
      <Scroll keyboardShouldPersistTaps="handled">
        <TextRow
          title="职位描述"
          placeholder="工作内容、任职要求"
          value={values.description}
          error={errors.description}
          maxLength={3000}
          onChangeText={description => set({ description })}
        />
        {recommended.map(words => (
          <Card key={words}>
            <Heading>推荐描述</Heading>
            <Words>{words}</Words>
            <Button
              type="button_m_block_gray_round"
              disabled={values.description.includes(words)}
              onClick={() => add(words)}
            >
              {values.description.includes(words) ? '已填入' : '去试试'}
            </Button>
          </Card>
        ))}
        <KeyboardSpacer />
      </Scroll>
      <Foot>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
          保存
        </Button>
      </Foot>
    </Page>
  )
}
