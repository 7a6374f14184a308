/*
 * Draws the label and the cross below an ad, each only when its flag is set. The whole row goes
 * into `MarkArea`, which makes it a button when `close` is set, so a press on the label closes the
 * ad as well. With neither flag the row takes the style for no mark. The flags may be numbers, and
 * the ternaries turn a 0 into null, where `&&` would put the 0 itself into a view, which React
 * Native does not allow outside a text.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'
import { MarkArea } from '@/page/ad/template/MarkArea'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { useTemplateStyles } from '@/page/ad/template/useTemplateStyles'

const { Cross } = makeParts(() => ({ Cross: view({ marginLeft: scaleSize(2), marginRight: scaleSize(6) }) }))

/** Under an ad: what it is, and the way to be rid of it. */
export function AdMarkRow({ ad, markStyle, onClose }: Pick<LayoutProps, 'ad' | 'markStyle' | 'onClose'>) {
  const styles = useTemplateStyles()
  const { tokens } = useTheme()
  return (
    <MarkArea
      ad={ad}
      style={ad.ad_mark || ad.close ? styles.newMarkBottomRightStyle : styles.markNone}
      onClose={onClose}
    >
      {ad.ad_mark ? <Text style={[styles.newMarkBottomRightText, markStyle]}>广告</Text> : null}
      {ad.close ? (
        <Cross>
          <IconPicture kind="close" size={scaleSize(12)} color={tokens['common-tertiary']} />
        </Cross>
      ) : null}
    </MarkArea>
  )
}
