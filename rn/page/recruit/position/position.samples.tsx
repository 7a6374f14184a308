/*
 * Shows the position row, plain and chosen, and the search field with fixed content, so that their
 * looks can be seen without a host or a store.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import type { Samples } from '@/components/sample/Samples'
import { PositionRow } from '@/page/recruit/position/PositionRow'
import { SearchFieldParts } from '@/page/recruit/position/SearchFieldParts'

const { SearchWrap, SearchIcon, InputBox, ClearIcon } = SearchFieldParts
/**
 * `onPress` is required by the row, but a sample has nothing to do on a press.
 */
const nothing = () => {}

/**
 * The long title of the chosen sample makes the cut visible, with the tick still beside it.
 */
const samples: Samples = {
  name: 'PositionRow',
  alsoCalled: ['SearchFieldParts'],
  states: {
    职位: <PositionRow title="前端工程师" facts={['上海', '本科', '20k-30k']} isChosen={false} onPress={nothing} />,
    已选: (
      <PositionRow title="很长的职位名称会在这里截断而不会把勾挤出去的" facts={['职位']} isChosen onPress={nothing} />
    ),
    搜索框: (
      <SearchWrap>
        <SearchIcon source={iconPictures.search} />
        <InputBox placeholder="搜索职位" />
        <ClearIcon source={iconPictures.close} />
      </SearchWrap>
    ),
  },
}

export default samples
