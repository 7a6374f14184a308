import { LoadingIcon, type LoadingIconProps } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'

interface Props {
  /** An empty one: the spinner alone. */
  tip?: string
  iconStyle?: LoadingIconProps['style']
}

const { Page, Ring, Tip } = makeParts(tokens => ({
  Page: view({ flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 64 }),
  Ring: part(LoadingIcon, { width: 32, height: 32 }),
  Tip: text({ fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
}))

/** Turns in the middle of a page, or of the part of it that is not here yet. */
export const PageSpin = ({ tip = '加载中...', iconStyle }: Props) => (
  <Page>
    <Ring accessibilityLabel="加载中" style={iconStyle} />
    {tip ? <Tip>{tip}</Tip> : null}
  </Page>
)
