/*
 * Samples of the view with its usual text, without text and with a long one, then one for each
 * export of `statePictures`. That second set is built from the module itself, so a new picture
 * appears here unasked.
 */
import { EmptyDataView } from '@/components/empty/EmptyDataView'
import * as pictures from '@/components/empty/statePictures'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

const samples: Samples[] = [
  {
    name: 'EmptyDataView',
    alsoCalled: ['EmptyView', 'KitEmptyView'],
    states: allOnStage(
      {
        平常: <EmptyDataView />,
        只有图片: <EmptyDataView show_text={false} />,
        长文字: <EmptyDataView text="没有找到符合条件的职位，换个城市或者放宽薪资范围试试" />,
      },
      240,
    ),
  },
  {
    name: 'statePictures',
    alsoCalled: Object.keys(pictures),
    states: allOnStage(
      Object.fromEntries(Object.entries(pictures).map(([name, uri]) => [name, <EmptyDataView key={name} uri={uri} />])),
      240,
    ),
  },
]
export default samples
