/*
 * Lays out a page section: a one-line title, an optional link at the right, and the content below.
 * The link exists only with a non-empty subtitle, and the content wrapper only with children, so
 * neither leaves an empty view behind.
 */
import type { ReactNode } from 'react'
import { TitleSectionParts } from '@/components/layout/TitleSectionParts'
import right from '@/resource/kit/icon/right.png'

interface Props {
  title: string
  /** Leads on. */
  subtitle?: string
  /**
   * Reached through the subtitle alone: without one there is nothing to tap, and this handler is
   * not used.
   */
  onSubtitleClick?: () => void
  children?: ReactNode
}

const {
  TitleSectionContainer,
  TitleHeaderWrapper,
  TitleWrapper,
  TitleText,
  SubtitleWrapper,
  SubtitleText,
  SubtitleIcon,
  ChildrenWrapper,
} = TitleSectionParts

/**
 * A single number widens the touch area by that much on all four sides, as the subtitle's line is
 * just 16 high.
 */
const reach = 12

/** A part of a page under its title. */
export const TitleSection = ({ title, subtitle, onSubtitleClick, children }: Props) => (
  <TitleSectionContainer>
    <TitleHeaderWrapper>
      <TitleWrapper>
        <TitleText accessibilityRole="header" numberOfLines={1}>
          {title}
        </TitleText>
      </TitleWrapper>
      {subtitle ? (
        <SubtitleWrapper activeOpacity={0.8} hitSlop={reach} onPress={onSubtitleClick}>
          <SubtitleText>{subtitle}</SubtitleText>
          <SubtitleIcon source={right} />
        </SubtitleWrapper>
      ) : null}
    </TitleHeaderWrapper>
    {children ? <ChildrenWrapper>{children}</ChildrenWrapper> : null}
  </TitleSectionContainer>
)
