/*
 * Draws the top of a page in one of two forms: a picture from the net across the full width, or a
 * title with an optional subtitle and a coloured rule below. It keeps no state, so it follows
 * whatever texts its caller passes.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import type { PageConfig } from '@/page/profile/card/complete/GuidePage'

interface Props extends PageConfig {
  /**
   * Puts a gap of 24 where the rule with its margins takes 32 + 1 + 40 = 73, so what follows moves
   * up by 49.
   */
  isHideBlueBlock?: boolean
}

const { Block, Title, SubTitle, BlueBlock, Room, Picture } = makeParts((tokens, isDark) => ({
  Block: view({ marginTop: 68 + STATUS_BAR_HEIGHT, paddingHorizontal: 20 }),
  Title: text({
    fontSize: 26,
    lineHeight: 37,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  SubTitle: text({
    marginTop: 12,
    fontSize: 13,
    lineHeight: 20,
    color: isDark ? tokens['common-secondary'] : '#666666',
  }),
  BlueBlock: view({ width: 20, height: 1, marginTop: 32, marginBottom: 40, backgroundColor: tokens['common-main'] }),
  Room: view({ height: 24 }),
  Picture: netImage({ width: '100%', height: 200 }, { high: { height: 260 } }),
}))

/** What a page asks for. */
export function TitleBlock({ title, subTitle, headImg, highHead, isHideBlueBlock }: Props) {
  // A picture takes the place of title, subtitle and rule together.
  if (headImg) return <Picture high={highHead} source={{ uri: headImg }} />
  return (
    <Block>
      <Title accessibilityRole="header" numberOfLines={2}>
        {title}
      </Title>
      {subTitle ? <SubTitle numberOfLines={2}>{subTitle}</SubTitle> : null}
      {isHideBlueBlock ? <Room /> : <BlueBlock />}
    </Block>
  )
}
