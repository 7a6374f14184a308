import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import type { SkinStyle } from '@/page/company/data/defaultSkinStyle'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'

export interface CompanyInfoBlockProps {
  company: CompanyCardRecord
  webcid?: string
  ping: CompanyPing
  /** The look over the company's own picture. */
  skin?: SkinStyle
  /** The ranking on which the company stands. */
  extra?: { target?: string; text?: string }
  show_judged_user?: number
  is_from_member_sale?: number
  onFollowed?: (status: number) => void
}

const { Block, Lines, Name, Facts } = makeParts(tokens => ({
  Block: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 18, paddingHorizontal: 16 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Facts: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** The head of a company's page. */
export const CompanyInfoBlock = observer(function CompanyInfoBlock({
  skin,
  onFollowed,
  ...props
}: CompanyInfoBlockProps) {
  const { webcid } = props
  const { name, stdname, clogo, stage, people, industry, concern_status } = watchRecord(props.company)
  return (
    <Block>
      <Avatar uri={clogo} errorUrl={DEFAULT_CLOGO} size={56} shape="square" border resizeMode="contain" />
      <Lines>
        <Name accessibilityRole="header" numberOfLines={2} style={skin && { color: skin.nameTextColor }}>
          {name || stdname}
        </Name>
        <Facts numberOfLines={1} style={skin && { color: skin.infoTextColor }}>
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
    </Block>
  )
})
