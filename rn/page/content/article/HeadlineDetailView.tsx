import type { ReactNode } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { BarFrame, BarSide } from '@/components/bar/BarFrame'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { SlideDownTip } from '@/components/carousel/SlideDownTip'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { BackToTopButton } from '@/page/content/article/blocks/BackToTopButton'

interface Props {
  /** Stands in the middle of the title bar. */
  title: ReactNode
  /** The title needs all the room that there is. */
  isTitleWide: boolean
  onBack: () => void
  onShare: () => void
  onMore: () => void
  /** Said once, when the page opens. */
  tipText?: string
  showTopButton: boolean
  onTop: () => void
  /** Over the end of the article. */
  panels: ReactNode
  /** The input at the foot of the page. */
  bar: ReactNode
  /** The article with its comments. */
  children: ReactNode
}

const { Page, Content, Tip, Panels } = makeParts(tokens => ({
  Page: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Content: view({ flex: 1, overflow: 'hidden' }),
  // It comes from behind the title bar.
  Tip: view({ position: 'absolute', top: -28, left: 0, right: 0, pointerEvents: 'none' }),
  // Beside them is the way to the top.
  Panels: view({ position: 'absolute', right: 84, bottom: 12, left: 12, gap: 8, pointerEvents: 'box-none' }),
}))

export const HeadlineDetailView = ({ title, isTitleWide, onBack, onShare, onMore, ...page }: Props) => (
  <Page>
    <BarFrame
      dividerLine
      left={<BackButton onPress={onBack} />}
      center={title}
      isCenterWide={isTitleWide}
      right={
        <BarSide>
          <ImageIcon source={DefaultIcons.share} label="分享" onPress={onShare} />
          <ImageIcon source={DefaultIcons.more} label="更多" onPress={onMore} />
        </BarSide>
      }
    />
    <Content>
      {page.children}
      <Panels>{page.panels}</Panels>
      <Tip>
        <SlideDownTip text={page.tipText} />
      </Tip>
    </Content>
    {page.bar}
    <BackToTopButton visible={page.showTopButton} onPress={page.onTop} />
  </Page>
)
