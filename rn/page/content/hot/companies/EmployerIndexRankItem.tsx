/*
 * Draws one company of a ranking as a pressable card: place, change of place, logo, name and,
 * where there is one, the score. The index alone decides the look: the first three become
 * separate, taller cards with a coloured gradient, the others flat rows parted by a thin line.
 * RankChange is handed the whole record but reads just its two fields.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { RankChange } from '@/page/content/hot/companies/RankChange'
import type { RankedCompany } from '@/page/content/hot/hotApi'
import { Rank } from '@/page/post/Rank'

interface Props {
  /** From 0. */
  index: number
  data: RankedCompany
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

// Behind the first three, from the right edge.
const washes = ['#FFD9D2', '#FFE6CC', '#FBEFC4']
/**
 * In the same order as the light ones, one colour for each index from 0 to 2; both lists must keep
 * the same length.
 */
const darkWashes = ['#5A2620', '#573618', '#4D3D10']
const rightEdge = { x: 1, y: 0.5 }
const inside = { x: 0.58, y: 0.5 }

const { Row, Card, Logo, Name, Score, Index, Label } = makeParts(tokens => ({
  Row: touchable(
    { backgroundColor: tokens['bg-card'] },
    { top: { marginBottom: 8, borderRadius: 8, overflow: 'hidden' } },
  ),
  Card: part(
    AngleGradient,
    {
      flexDirection: 'row',
      alignItems: 'center',
      height: 64,
      paddingHorizontal: 12,
      borderBottomWidth: 0.5,
      borderColor: tokens['common-border'],
    },
    {
      top: { height: 72, borderBottomWidth: 0 },
    },
  ),
  Logo: part(Avatar, { width: 40, height: 40, borderWidth: 0.5, borderColor: tokens['common-border'] }),
  Name: text({
    flex: 1,
    marginHorizontal: 12,
    fontSize: 15,
    lineHeight: 20,
    fontWeight: '500',
    color: tokens['common-primary'],
  }),
  Score: view({ alignItems: 'center', minWidth: 48 }),
  Index: text({
    fontFamily: 'Arial',
    fontSize: 16,
    lineHeight: 20,
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Label: text({ fontSize: 10, lineHeight: 14, color: tokens['common-secondary'] }),
}))

/** A company in its place, and how it came there. */
export function EmployerIndexRankItem({ index, data, style, onPress }: Props) {
  // The score may come as text: "98.6" is shown as it is, while "0", 0 and a missing one all
  // become the number 0 and leave out the score with its label.
  const { logo, c_name, score } = data
  const { isDark, tokens } = useTheme()
  const top = index < 3
  // From index 3 on the lookup gives undefined, and the gradient then runs from the card's ground
  // to the same ground, so one Card serves the plain rows as well.
  const wash = (isDark ? darkWashes : washes)[index]
  const ground = tokens['bg-card']
  return (
    <Row top={top} style={style} activeOpacity={0.9} pressThrottle={800} onPress={onPress}>
      <Card top={top} colors={[wash ?? ground, ground]} start={rightEdge} end={inside}>
        <Rank position={index} />
        <RankChange {...data} />
        <Logo uri={logo} shape="square" resizeMode="contain" />
        <Name numberOfLines={1}>{c_name}</Name>
        {Number(score ?? 0) === 0 ? null : (
          <Score>
            <Index>{score}</Index>
            <Label>雇主指数</Label>
          </Score>
        )}
      </Card>
    </Row>
  )
}
