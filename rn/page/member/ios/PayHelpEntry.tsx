/*
 * Shows a small help link below the purchase controls, but only on iOS and from a certain app
 * version on. Pressing it opens the help page whose address comes from `iosPayConfig`.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { compareVersion } from '@/core/version/compareVersion'
import { iosPayConfig } from '@/page/member/ios/iosPayConfig'

const { PayHelp, Img, PayTip } = makeParts((tokens, isDark) => ({
  PayHelp: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'center', minHeight: 44 }),
  Img: view({ width: vwv(24), height: vwv(24), marginRight: vwv(6) }),
  PayTip: text({ fontSize: vwv(24), color: isDark ? tokens['common-secondary'] : '#6e727a' }),
}))

/**
 * Serves both as the label of the link and as the title of the page it opens.
 */
const title = '支付帮助'

/** Leads to help with the shop of an iPhone, from the app's version on that has it. */
export function PayHelpEntry() {
  const { auth_info } = usePageContext()
  const { tokens } = useTheme()
  // Version 6.1.68 itself still gets the link, as equal versions don't compare below 0; 6.1.67
  // doesn't. The hooks stay above this return so that they run in the same order on every render.
  if (!isIOS() || compareVersion(auth_info.version, '6.1.68') < 0) return null
  return (
    <PayHelp
      accessibilityRole="link"
      onPress={() => openNodePage(iosPayConfig.go_pay_help_h5, {}, { title, flag: false })}
    >
      <Img>
        <IconPicture kind="help" size={vwv(24)} color={tokens['common-secondary']} />
      </Img>
      <PayTip>{title}</PayTip>
    </PayHelp>
  )
}
