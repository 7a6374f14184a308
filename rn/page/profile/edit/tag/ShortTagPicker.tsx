/*
 * Offers short tags to tap and a field for the member's own, with the chosen ones as removable
 * chips above. The parent owns the chosen list; only the text being typed is kept here. Chips,
 * offered tags and the field all go through choose, which lets chooseShortTag work out the next
 * list and passes it to onChange.
 */
import { useState } from 'react'
import { TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { toast } from '@/core/message/toast'
import { ChosenTagChip } from '@/page/profile/edit/tag/ChosenTagChip'
import { chooseShortTag, mostShortTags, type ShortTag } from '@/page/profile/edit/tag/chooseShortTag'
import { SkillTagChip } from '@/page/profile/edit/tag/SkillTagChip'

interface Props {
  /** Those to choose from. */
  names: readonly string[]
  /**
   * Each tag_text is a React key and is also compared with the offered names, so it has to be
   * unique in the list.
   */
  chosen: readonly ShortTag[]
  /**
   * Gets the whole next list, not the one tag that changed.
   */
  onChange: (chosen: readonly ShortTag[]) => void
}

/**
 * The chosen variant adds a gap because those chips have no margins; the offered ones bring their
 * own, so their flow goes without.
 */
const { Frame, Line, Flow, Input } = makeParts(tokens => ({
  Frame: view({ gap: 12, padding: 20, backgroundColor: tokens['bg-card'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Flow: view({ flexDirection: 'row', flexWrap: 'wrap' }, { chosen: { gap: 8 } }),
  Input: part(TextInput, {
    flex: 1,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 14,
    color: tokens['common-primary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/** A few short tags, offered or in the member's own words. */
export function ShortTagPicker({ names, chosen, onChange }: Props) {
  const { tokens } = useTheme()
  const [typed, type] = useState('')
  // The same call serves for choosing and for taking away, as a chip passes its own tag back.
  const choose = (tag: ShortTag) => {
    const next = chooseShortTag(chosen, tag)
    // A string is the reason for a refusal: it is shown, the parent hears nothing, and the typed
    // text stays for the member to change.
    if (typeof next === 'string') return toast(next)
    onChange(next)
    // Runs after any accepted change, so a tap on an offered tag also empties a half-typed word.
    type('')
  }
  // The keyboard's submit key does not pass through the disabled button, so empty text is stopped
  // here too.
  const add = () => {
    if (typed) choose({ tag_text: typed, is_custom: true })
  }
  return (
    <Removable items={chosen}>
      <Frame>
        {chosen.length > 0 ? (
          <Flow chosen>
            {chosen.map(tag => (
              <ChosenTagChip key={tag.tag_text} name={tag.tag_text} onRemove={() => choose(tag)} />
            ))}
          </Flow>
        ) : null}
        <Line>
          <Input
            accessibilityLabel="自定义标签"
            placeholder={`自定义标签，最多${mostShortTags}个`}
            placeholderTextColor={tokens['common-tertiary']}
            value={typed}
            onChangeText={type}
            onSubmitEditing={add}
          />
          <Button type="button_s_exact_blue_round" disabled={!typed} onClick={add}>
            添加
          </Button>
        </Line>
        <Flow>
          {names.map(name => (
            <SkillTagChip
              key={name}
              tag={{ name }}
              isChecked={chosen.some(({ tag_text }) => tag_text === name)}
              onPress={() => choose({ tag_text: name })}
            />
          ))}
        </Flow>
      </Frame>
    </Removable>
  )
}
