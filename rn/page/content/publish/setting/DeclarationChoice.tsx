/*
 * Offers the declarations as chips of which one is chosen, handing its number up; 0 matches no
 * option, so no chip is lit then.
 */
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PUB_DECLARATION_OPTIONS } from '@/page/content/publish/setting/pubDeclaration'

interface Props {
  value: number
  onChange: (id: number) => void
}

const options = PUB_DECLARATION_OPTIONS.map(({ id, label }) => ({ value: id, label }))

export const DeclarationChoice = ({ value, onChange }: Props) => (
  <ChoiceChips isSingle accessibilityLabel="创作声明" options={options} chosen={[value]} onToggle={onChange} />
)
