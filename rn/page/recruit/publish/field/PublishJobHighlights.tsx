/*
 * Chooses the highlights of a position from the server's groups and the recruiter's own words. The
 * form keeps two lists: the words chosen for this position and the words created during this
 * visit. Saving first adds the new words to the recruiter's stored ones and then hands the chosen
 * ones, joined by commas, to the page that asked. A comma therefore must not occur inside a word.
 */
import { uniq, xor } from 'es-toolkit'
import { useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { useFieldPage } from '@/page/recruit/publish/data/fieldPages'
import {
  getPositionHighLights,
  ownHighlights,
  updateCustomPositionHighLights,
} from '@/page/recruit/publish/data/positionHighlights'

const { Scroll, Group, GroupName, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1 }),
  Group: view({ gap: 12, marginBottom: 12, padding: 16, backgroundColor: tokens['bg-card'] }),
  GroupName: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Foot: view({ padding: 16 }),
}))

/**
 * Splitting an empty string gives one empty word, which the filter drops, so "" becomes [] and
 * "a,,b" becomes ["a", "b"].
 */
const listIn = (words = '') => words.split(',').filter(Boolean)

const settings = { title: ownHighlights, placeholder: '最多10个字', maxLength: 10 }

/** What speaks for a position, from the server's words and the recruiter's own. */
export default function PublishJobHighlights() {
  const { fields, answer } = useFieldPage()
  const { position_keyword = '', position_type } = fields
  // The field may come as a comma-joined string or already as a list; from here on it is a list.
  const before = typeof position_keyword === 'string' ? listIn(position_keyword) : position_keyword
  const highlights = useRecord({ fetcher: getPositionHighLights, filter: { position_type } })
  const { data: groups = [], isRead = false } = highlights.data ?? {}
  // The last group holds the recruiter's own words, so the order of the groups matters. Without
  // groups there are none.
  const stored = groups.at(-1)?.tags ?? []

  const { values, isChanged, isSending, set, submit } = useForm({
    initial: { chosen: before, added: [] as string[] },
    // A failure to store the new words is told in a toast and does not stop the save; the position
    // still gets its words.
    async save({ chosen, added }) {
      // Those that could not be read would be lost.
      if (isRead && added.length > 0) {
        // The whole list is sent and not just the additions: stored ["a"] and added ["b"] give
        // "a,b". A new word that has been unchosen again is still in added and is stored too.
        const custom_highlights = [...stored, ...added].join(',')
        // This position has its own all the same.
        await updateCustomPositionHighLights({ custom_highlights }).catch(toast_error_handler)
      }
      return { position_keyword: chosen.join(',') }
    },
    onSaved: answer,
  })
  const leave = useLeave(isChanged)
  const [isAdding, setAdding] = useState(false)

  const known = groups.slice(0, -1)
  const knownWords = known.flatMap(({ tags = [] }) => tags)
  // A word of this position that is in no group is listed here as well, or it could not be
  // unchosen. With "A" stored, "X" and "B" on the position and "X" in a server group, this gives
  // "A" and "B". A word found twice appears once.
  const own = uniq([...stored, ...before.filter(word => !knownWords.includes(word)), ...values.added])
  // Takes the word out if it is chosen and otherwise puts it at the end, so the saved order is the
  // order of choosing.
  const toggle = (word: string) => set(({ chosen }) => ({ chosen: xor(chosen, [word]) }))
  const add = (typed: string) => {
    // A comma stands between two of them.
    const word = typed.trim().replaceAll(',', '，')
    // Compares with every word on the page, chosen or not. The early return leaves the sheet open,
    // so the word can be changed.
    if ([...knownWords, ...own].includes(word)) return toast('不能重复创建标签')
    // A new word is chosen at once, and both lists change in one step.
    set(({ chosen, added }) => ({ chosen: [...chosen, word], added: [...added, word] }))
    setAdding(false)
  }
  return (
    <Page CustomTitleBar={<TitleBar title="职位亮点" leftComponent={<BackButton onPress={leave} />} />}>
      <RecordLoader record={highlights}>
        {() => (
          <>
            <Scroll>
              {known.map(({ skill_type, tags }) => (
                <Group key={skill_type}>
                  <ChoiceChips title={skill_type} options={tags} chosen={values.chosen} onToggle={toggle} />
                </Group>
              ))}
              <Group>
                <GroupName accessibilityRole="header">{ownHighlights}</GroupName>
                <ChoiceChips
                  accessibilityLabel={ownHighlights}
                  options={own}
                  chosen={values.chosen}
                  onToggle={toggle}
                />
                <ChoiceChip label="＋ 添加亮点" action="添加亮点" style={atStart} onPress={() => setAdding(true)} />
              </Group>
              {isRead ? null : (
                <Button type="button_m_block_gray_round" style={{ margin: 16 }} onClick={highlights.retry}>
                  更多亮点没有加载出来，点击重试
                </Button>
              )}
            </Scroll>
            <Foot>
              <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
                保存
              </Button>
            </Foot>
          </>
        )}
      </RecordLoader>
      <OneLineInputSheet visible={isAdding} settings={settings} onSave={add} onClose={() => setAdding(false)} />
    </Page>
  )
}

/**
 * Keeps the chip as wide as its label where the column would stretch it. Standing below the
 * component is fine, as it is read only on rendering.
 */
const atStart = { alignSelf: 'flex-start' } as const
