/*
 * Lists the extra rights of the chosen plan as checkboxes. The section reads group and selection
 * from the context and hands each card its item, whether it is selected, and what a tap does. A
 * tap dispatches `toggle-addon`; the reducer changes the selection, and the card is drawn anew
 * from it, so the cards keep no state of their own.
 */
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { AddOn } from '@/page/member/page/v2/newMember'
import { usePaySectionContext } from '@/page/member/page/v2/PaySectionProvider'
import { SectionTitle } from '@/page/member/page/v2/SectionTitle'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  item: AddOn
  selected: boolean
  onPress: () => void
  /**
   * This and `fr` serve the exposure tracking alone and change nothing on the card.
   */
  memId?: number
  fr?: string
}

/**
 * `selected` is a variant of both the frame and the description, so it has to be passed to each of
 * them. `Words` takes the width that prices and check mark leave, which is what makes long titles
 * and descriptions cut off.
 */
const { Card, Words, TitleLine, Title, Tag, SubDesc, Prices, Price, ListPrice } = makeParts((tokens, isDark) => ({
  Card: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 66,
      marginBottom: 8,
      paddingVertical: 10,
      paddingHorizontal: 12,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: tokens['common-border'],
      backgroundColor: tokens['bg-card'],
    },
    { selected: { borderColor: memberColor.champagne } },
  ),
  Words: view({ flex: 1, gap: 4 }),
  TitleLine: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Title: text({
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Tag: text({
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: memberColor.gold,
    backgroundColor: memberColor.cream,
  }),
  SubDesc: text(
    { fontSize: 12, lineHeight: 17, color: isDark ? tokens['common-secondary'] : '#6E727A' },
    { selected: { color: isDark ? memberColor.champagne : memberColor.gold } },
  ),
  Prices: view({ alignItems: 'flex-end', marginHorizontal: 12 }),
  Price: text({ fontFamily: 'DIN-Medium', fontSize: 17, lineHeight: 22, color: tokens['common-primary'] }),
  ListPrice: text({
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'line-through',
    color: tokens['common-secondary'],
  }),
}))

/** A right that is bought along with the plan. */
export function SkuAddOnCard({ item, selected, onPress, memId, fr = '' }: Props) {
  const { offer_id = '', title, promo_subscript, sub_desc, cost, show_price } = item
  // Missing values are sent as empty strings, and the selection as 1 or 0. An empty `pack_type`
  // gives way to `equity_type`, which is why this uses `||` and not `??`.
  const extra = {
    mem_id: memId ?? '',
    fr,
    offer_id,
    pack_type: item.pack_type || item.equity_type || '',
    title,
    cost,
    selected: selected ? 1 : 0,
  }
  // The struck-through price appears only where it says something new: with a cost of 10, a
  // `show_price` of 15 is shown, while 10, 0 or none is not. A missing cost reads as ¥0, as
  // `calcSelectedCost` counts it, too.
  return (
    <ExposureTracker event="member_pay_page.sku.add_on" click={false} exposureKey={String(offer_id)} extra={extra}>
      <Card
        activeOpacity={0.85}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: selected }}
        selected={selected}
        onPress={onPress}
      >
        <Words>
          <TitleLine>
            <Title numberOfLines={1}>{title}</Title>
            {promo_subscript ? <Tag numberOfLines={1}>{promo_subscript}</Tag> : null}
          </TitleLine>
          {sub_desc ? (
            <SubDesc numberOfLines={2} selected={selected}>
              {sub_desc}
            </SubDesc>
          ) : null}
        </Words>
        <Prices>
          <Price>{`¥${cost ?? 0}`}</Price>
          {show_price && show_price !== cost ? <ListPrice>{`¥${show_price}`}</ListPrice> : null}
        </Prices>
        <CheckMark checked={selected} />
      </Card>
    </ExposureTracker>
  )
}

/** What can be added to the chosen plan. */
export function SkuAddOnSection() {
  const { equity_offer, selected_addon_ids, mem_id, fr, dispatch } = usePaySectionContext()
  // Only an explicit 0 hides the group; a missing `visible` shows it. `getPlanAddonDefaults` has
  // the same test and selects nothing from a hidden group. The two must stay alike, or members
  // would be charged for add-ons that they cannot see or untick.
  const items = equity_offer?.visible === 0 ? [] : (equity_offer?.offer_list ?? [])
  // Leaves before the title is drawn, so that no heading stands above an empty list.
  if (items.length === 0) return null
  return (
    <>
      <SectionTitle>加购权益</SectionTitle>
      {items.map(item => {
        const { offer_id } = item
        // The id is the key, the mark of selection and the payload of the toggle, so an item
        // without one cannot be offered.
        if (offer_id === undefined) return null
        return (
          <SkuAddOnCard
            key={offer_id}
            item={item}
            selected={selected_addon_ids.includes(offer_id)}
            memId={mem_id}
            fr={fr}
            onPress={() => dispatch({ type: 'toggle-addon', payload: offer_id })}
          />
        )
      })}
    </>
  )
}
