/*
 * Builds heading components that differ in their title alone.
 */
import { MemberTitleStyles } from '@/styles/member/MemberTitleStyles'

const { TitleContainer, TitleBorder, TitleText, TitleTag } = MemberTitleStyles

/**
 * Gives back a component, not an element, so the results are used as tags without props.
 */
const titled = (title: string) => () => (
  <TitleContainer>
    <TitleBorder />
    <TitleText accessibilityRole="header">{title}</TitleText>
    <TitleTag>更精准</TitleTag>
  </TitleContainer>
)

/** Over what filters members alone may use. */
export const MemberLimitTitle = titled('会员特权')
export const RecruitmentMemberTitle = titled('招聘会员功能')
