/*
 * Puts the parts together as a picker might: a field with its arrow before and after a choice, and
 * two lines of the popup.
 */
import { PickerFieldParts } from '@/components/choice/PickerFieldParts'
import type { Samples } from '@/components/sample/Samples'
import right from '@/resource/kit/icon/right.png'
import tick from '@/resource/kit/icon/tick.png'

const { Main, ShowText, Arrow, ModalShowText, SelectedIcon, OptionItem, OptionText } = PickerFieldParts

/**
 * Written out by hand rather than through `samplesOf`, since each state is built from several
 * parts and not from the props of one component.
 */
const samples: Samples = {
  name: 'PickerFieldParts',
  states: {
    还没有选: (
      <Main>
        <ShowText>请选择</ShowText>
        <Arrow source={right} tintColor="#AFB1BC" />
      </Main>
    ),
    已选: (
      <Main>
        <ShowText is_active>杭州</ShowText>
        <Arrow source={right} tintColor="#AFB1BC" />
      </Main>
    ),
    弹窗里的选项: (
      <>
        <OptionItem>
          <ModalShowText is_select>杭州</ModalShowText>
          <SelectedIcon source={tick} tintColor="#4D84FF" />
        </OptionItem>
        <OptionItem>
          <OptionText>上海</OptionText>
        </OptionItem>
      </>
    ),
  },
}
export default samples
