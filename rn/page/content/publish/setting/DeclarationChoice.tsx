import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PUB_DECLARATION_OPTIONS } from '@/page/content/publish/setting/pubDeclaration'

interface Props {
  value: number
  onChange: (id: number) => void
}

const { Options, Option, Label } = makeParts(tokens => ({
  Options: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }),
  Option: touchable(
    {
      justifyContent: 'center',
      height: 34,
      paddingHorizontal: 14,
      borderRadius: 17,
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: tokens['tag-gray-bg'],
    },
    { chosen: { borderColor: tokens['common-blue'], backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Label: text({ fontSize: 14, color: tokens['common-primary'] }, { chosen: { color: tokens['common-blue'] } }),
}))

export const DeclarationChoice = ({ value, onChange }: Props) => (
  <Options accessibilityRole="radiogroup" accessibilityLabel="创作声明">
    {PUB_DECLARATION_OPTIONS.map(({ id, label }) => {
      const chosen = id === value
      return (
        <Option key={id} accessibilityRole="radio" aria-checked={chosen} chosen={chosen} onPress={() => onChange(id)}>
          <Label chosen={chosen}>{label}</Label>
        </Option>
      )
    })}
  </Options>
)
