import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TagFlow, TagTitle } from '@/page/profile/edit/tag/tagParts'

interface Props {
  names: readonly string[]
  maxCount: number
  chosen: readonly string[]
  onPress: (tag: { name: string }) => void
  onDelete: (name: string) => void
  onAdd: (typed: string) => void
}

const { Chip, Body, Name, Delete, Count } = makeParts((tokens, isDark) => ({
  Chip: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      height: 30,
      marginRight: 10,
      marginBottom: 12,
      borderRadius: 15,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { checked: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Body: touchable({ flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4, height: 30, paddingLeft: 12 }),
  Name: text(
    { flexShrink: 1, fontSize: 13, color: isDark ? tokens['common-primary'] : '#222222' },
    { checked: { color: tokens['common-blue'] } },
  ),
  Delete: touchable({ alignItems: 'center', justifyContent: 'center', width: 30, height: 30 }),
  Count: text({ fontSize: 13, fontWeight: 'normal', color: tokens['common-tertiary'] }),
}))

const plain = { paddingRight: 12 }
const sheet = { title: '自定义标签', placeholder: '请输入技能标签', maxLength: 15 }

/** Tags of the member's own words. */
export function CustomTags({ names, maxCount, chosen, onPress, onDelete, onAdd }: Props) {
  const { tokens } = useTheme()
  const [isOpen, open] = useState(false)
  const add = (typed: string) => {
    open(false)
    onAdd(typed)
  }
  return (
    <TagFlow>
      <TagTitle>
        自定义标签 <Count>{`${names.length}/${maxCount}`}</Count>
      </TagTitle>
      {names.map(name => {
        const isChecked = chosen.includes(name)
        return (
          <Chip key={name} checked={isChecked}>
            <Body
              activeOpacity={0.6}
              accessibilityRole="checkbox"
              aria-checked={isChecked}
              onPress={() => onPress({ name })}
            >
              <Name numberOfLines={1} checked={isChecked}>
                {name}
              </Name>
            </Body>
            <Delete accessibilityLabel={`删除${name}`} onPress={() => onDelete(name)}>
              <IconPicture
                kind="close"
                size={8}
                color={isChecked ? tokens['common-blue'] : tokens['common-tertiary']}
              />
            </Delete>
          </Chip>
        )
      })}
      <Chip>
        <Body activeOpacity={0.6} style={plain} onPress={() => open(true)}>
          <IconPicture kind="plus" size={10} color={tokens['common-secondary']} />
          <Name>自定义</Name>
        </Body>
      </Chip>
      <OneLineInputSheet visible={isOpen} settings={sheet} onSave={add} onClose={() => open(false)} />
    </TagFlow>
  )
}
