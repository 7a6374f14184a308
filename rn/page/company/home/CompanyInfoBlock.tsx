/*
 * Draws the logo, name, facts and follow button of a company, and below them up to three links.
 * The company is read through watchRecord within an observer, so counts and names follow the
 * record. Colours come from the skin if there is one and otherwise from the theme. The links share
 * one bundle of page, ping, webcid and company, which the helpers in companyLinks use to open
 * their pages.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import type { SkinStyle } from '@/page/company/data/defaultSkinStyle'
import { openColleagues, openFollowers, openRanking } from '@/page/company/home/companyLinks'
import { formatCountW } from '@/page/company/home/formatCountW'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'

interface CompanyInfoBlockProps {
  company: CompanyCardRecord
  webcid?: string
  ping: CompanyPing
  /** The look over the company's own picture. */
  skin?: SkinStyle
  /** The ranking on which the company stands. */
  extra?: { target?: string; text?: string }
  /**
   * Not read in this component: this and the next field travel in the rest props to
   * openColleagues. CompanyHeader sets neither.
   */
  show_judged_user?: number
  is_from_member_sale?: number
  onFollowed?: (status: number) => void
}

/**
 * Lines takes the width that logo and button leave, so a long name wraps between them instead of
 * pushing the button out.
 */
const { Block, Head, Lines, Name, Facts, Links, Link, LinkText } = makeParts(tokens => ({
  Block: part(AngleGradient, { gap: 12, paddingVertical: 18, paddingHorizontal: 16 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Facts: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Links: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 }),
  Link: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  LinkText: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** The head of a company's page, with ways to those who work there, to its followers and to its ranking. */
export const CompanyInfoBlock = observer(function CompanyInfoBlock({
  company,
  skin,
  extra,
  onFollowed,
  ...props
}: CompanyInfoBlockProps) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // The rest props lack company, skin, extra and onFollowed, which were taken out above. The
  // webcid is therefore the one the page was opened with, not that of the record.
  const { webcid, ping } = props
  const { name, stdname, clogo, stage, people, industry, concern_status, user_cnt, fans_cnt } = watchRecord(company)
  const from = { page, ping, webcid, company }
  // useTapOnce is a hook, so all three entries are built on each render and one that is not wanted
  // is hidden by its empty label, not left out. A count of 0 or none gives the bare word without a
  // number. The ranking needs a target; with a target but no text it gets the fixed label.
  const links = [
    {
      label: user_cnt ? `${formatCountW(user_cnt)}位员工` : '员工',
      open: useTapOnce(() => openColleagues(from, props)),
    },
    { label: fans_cnt ? `${formatCountW(fans_cnt)}位粉丝` : '粉丝', open: useTapOnce(() => openFollowers(from)) },
    { label: extra?.target && (extra.text || '优企榜'), open: useTapOnce(() => openRanking(from, extra?.target)) },
  ]
  // Only a missing skin or colour falls back to the theme; an empty string in the skin would be
  // kept.
  const infoColor = skin?.infoTextColor ?? tokens['common-secondary']
  // Without a skin both ends of the gradient are transparent and the ground of the page shows
  // through. In the facts, empty parts are dropped before joining, so an industry and a head count
  // without a stage give two parts with one dot between them.
  return (
    <Block colors={['transparent', skin?.infoStartBgdColor ?? 'transparent']}>
      <Head>
        <Avatar uri={clogo} errorUrl={DEFAULT_CLOGO} size={56} shape="square" border resizeMode="contain" />
        <Lines>
          <Name accessibilityRole="header" numberOfLines={2} style={skin && { color: skin.nameTextColor }}>
            {name || stdname}
          </Name>
          <Facts numberOfLines={1} style={{ color: infoColor }}>
            {[industry, stage, people].filter(Boolean).join(' · ')}
          </Facts>
        </Lines>
        <CompanyFollowButton
          webcid={webcid}
          defaultValue={concern_status}
          btnContentColor={skin?.btnContentColor}
          btnTextColor={skin?.btnTextColor}
          onFollowed={onFollowed}
        />
      </Head>
      <Links>
        {links.map(({ label, open }) =>
          label ? (
            <Link key={label} accessibilityRole="link" hitSlop={reach} onPress={open}>
              <LinkText numberOfLines={1} style={{ color: infoColor }}>
                {label}
              </LinkText>
              <IconPicture kind="right" size={10} color={infoColor} />
            </Link>
          ) : null,
        )}
      </Links>
    </Block>
  )
})

/**
 * Widens the touch area of a link by 8 on each side. Neighbours in a row are 20 apart, so 4 remain
 * between their areas.
 */
const reach = 8
