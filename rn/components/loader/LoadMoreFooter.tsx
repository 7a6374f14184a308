import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

const { Footer, Line, Block, Label } = makeParts(tokens => ({
  Footer: view({ backgroundColor: tokens['bg-card'] }),
  Line: view({ height: scaleSize(1), backgroundColor: tokens['common-border'] }),
  Block: view({
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tokens['bg-card'],
  }),
  Label: text({
    marginRight: scaleSize(10),
    fontFamily: 'PingFangSC-Regular',
    fontSize: scaleSize(28),
    color: tokens['common-secondary'],
  }),
}))

/** For callers who name it: the last row of a list on cards. `FooterLoader` is the usual one. */
export const LoadMoreFooter = ({ hasMore }: { hasMore?: boolean }) => (
  <Footer>
    <Line />
    <Block>
      <Label>{hasMore ? '正在加载中...' : '没有更多了'}</Label>
    </Block>
  </Footer>
)
