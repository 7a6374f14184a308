/*
 * Lists the tags that the member has written, each with a tap area to choose it and another to
 * delete it, and ends with a chip that opens an input sheet for a new one. Only the sheet's
 * visibility is kept here; the names and the choice belong to the parent, which is told of each
 * change by a callback.
 */
import { useState } from 'react'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { IconPicture } from '@/components/icon/IconPicture'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { UnCheckedTag, UnCheckedTagText } from '@/page/profile/edit/tag/SkillTagChip'
import { TagFlow, TagTitle } from '@/page/profile/edit/tag/tagParts'

interface Props {
  /**
   * Serve as React keys, so a name may occur only once.
   */
  names: readonly string[]
  /**
   * Shown beside the title only. The adding chip stays when the count is reached, and onAdd
   * decides what happens then.
   */
  maxCount: number
  chosen: readonly string[]
  onPress: (tag: { name: string }) => void
  onDelete: (name: string) => void
  onAdd: (typed: string) => void
}

/**
 * Delete is placed absolutely, so it is positioned against Own and not against the whole flow of
 * tags.
 */
const { Own, Delete, Count } = makeParts(tokens => ({
  Own: view({ maxWidth: '100%', marginRight: 10, marginBottom: 12 }),
  // Lies over the room that the word leaves at its right.
  Delete: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: '100%',
  }),
  Count: text({ fontSize: 13, fontWeight: 'normal', color: tokens['common-tertiary'] }),
}))

/**
 * As wide as Delete, 30, so that a long name ends before the cross and a tap on the word reaches
 * the chip.
 */
const roomAtRight = { paddingRight: 30 }
const sheet = { title: '自定义标签', placeholder: '请输入技能标签', maxLength: 15 }

/** Tags of the member's own words. */
export function CustomTags({ names, maxCount, chosen, onPress, onDelete, onAdd }: Props) {
  const { tokens } = useTheme()
  const [isOpen, open] = useState(false)
  // Closes the sheet first and then passes the text on as typed; any tidying or refusal is up to
  // onAdd.
  const add = (typed: string) => {
    open(false)
    onAdd(typed)
  }
  return (
    <TagFlow>
      <TagTitle>
        自定义标签 <Count>{`${names.length}/${maxCount}`}</Count>
      </TagTitle>
      <Removable items={names}>
        {names.map(name => {
          // Compared by name, so a custom tag shows as chosen for as long as its name is in the
          // parent's choice.
          const isChecked = chosen.includes(name)
          return (
            <Own key={name}>
              <ChoiceChip
                size="m"
                numberOfLines={1}
                label={name}
                isChosen={isChecked}
                style={roomAtRight}
                onPress={() => onPress({ name })}
              />
              <Delete accessibilityLabel={`删除${name}`} onPress={() => onDelete(name)}>
                <IconPicture
                  kind="close"
                  size={8}
                  color={isChecked ? tokens['common-blue'] : tokens['common-tertiary']}
                />
              </Delete>
            </Own>
          )
        })}
      </Removable>
      <UnCheckedTag size="m" action="自定义" onPress={() => open(true)}>
        <IconPicture kind="plus" size={10} color={tokens['common-secondary']} />
        <UnCheckedTagText>自定义</UnCheckedTagText>
      </UnCheckedTag>
      <OneLineInputSheet visible={isOpen} settings={sheet} onSave={add} onClose={() => open(false)} />
    </TagFlow>
  )
}
