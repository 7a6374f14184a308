/*
 * Draws one company as a card: logo and name on top, below them a row of what members say, closed
 * by an arrow for more. It keeps no state: the parent hands in the company and the contents, and
 * taps go back through three callbacks, the one for a content carrying that content along.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { companyContentParts } from '@/page/company/companyContentParts'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'

/** What a member says of the company. */
export interface CompanyContent {
  /**
   * Also the key in the row, so it must be unique among the contents of one card.
   */
  id: number | string
  /** Under which identity. */
  icon: string
  identity: string
  text: string
}

interface Props {
  company: CompanyCardRecord
  /**
   * May be empty: the row then holds the arrow alone.
   */
  contents: readonly CompanyContent[]
  onPress: () => void
  onPressContent: (content: CompanyContent) => void
  onPressMore: () => void
}

const { Wrap, CompanyInfo, CompanyIcon, CompanyName, ScrollContainer, CardContainer, ...inCard } = companyContentParts
const { UserContent, IdIcon, Id, Content, MoreIcon } = inCard
/**
 * Made once, outside the component: a part created during a render would be a new type each time,
 * and React would mount it afresh.
 */
const { Words } = makeParts(tokens => ({
  Words: text({ fontSize: 14, lineHeight: 21, color: tokens['common-primary'] }),
}))

/** A company, and a row of what members say of it. */
export function CompanyContentCard({ company, contents, onPress, onPressContent, onPressMore }: Props) {
  const { tokens } = useTheme()
  // Below, || passes over an empty text as well as a missing one: a name of "" gives way to cname.
  const { name, cname, clogo, logo } = company
  return (
    <Wrap accessibilityRole="none" activeOpacity={0.8} onPress={onPress}>
      <CompanyInfo>
        <CompanyIcon>
          <Avatar uri={clogo || logo} errorUrl={DEFAULT_CLOGO} size={28} shape="square" resizeMode="contain" />
        </CompanyIcon>
        <CompanyName accessibilityRole="link" numberOfLines={1}>
          {name || cname}
        </CompanyName>
      </CompanyInfo>
      <ScrollContainer>
        {contents.map(content => (
          <CardContainer key={content.id} accessibilityRole="link" onPress={() => onPressContent(content)}>
            <UserContent>
              <IdIcon source={{ uri: content.icon }} />
              <Id numberOfLines={1}>{content.identity}</Id>
            </UserContent>
            <Content>
              <Words numberOfLines={3}>{content.text}</Words>
            </Content>
          </CardContainer>
        ))}
        <MoreIcon accessibilityLabel="更多" onPress={onPressMore}>
          <IconPicture kind="right" size={16} color={tokens['common-tertiary']} />
        </MoreIcon>
      </ScrollContainer>
    </Wrap>
  )
}
