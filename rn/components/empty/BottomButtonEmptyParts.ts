import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { calcPaddingBottom, vw393 } from '@/components/scale/design750'

/** For callers who name it: an empty page above a fixed button. `BlockLoader` is the usual one. */
export const BottomButtonEmptyParts = makeParts(tokens => ({
  Container: view({ flex: 1, width: '100%', backgroundColor: tokens['bg-page'] }),
  BtnPlaceholder: view({ paddingBottom: calcPaddingBottom() + 73 }),
  EmptyView: view({ alignItems: 'center', paddingTop: vw393(129) }),
  EmptyImage: image({ width: 150, height: 150 }),
  EmptyText: text({ fontFamily: 'PingFang SC', fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))
