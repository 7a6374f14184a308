/*
 * Picks single facts out of a lead and hands each to `SaleCardCommonInfo` with an icon of its own.
 * A caller can replace the icon and pass on any other part of the look. A missing fact becomes
 * empty or undefined text, for which no row is drawn.
 */
import type { Lead } from '@/page/network/sale/Lead'
import { type InfoLook, SaleCardCommonInfo } from '@/page/network/sale/lead/SaleCardCommonInfo'

interface FactProps extends InfoLook {
  contact?: Lead
}

export const SaleCardDynamicLine = ({ contact, icon = 'bell', ...look }: FactProps) => (
  <SaleCardCommonInfo text={contact?.dynamic_msg} icon={icon} {...look} />
)

export const SaleCardAbstractLine = ({ contact, icon = 'info', ...look }: FactProps) => (
  <SaleCardCommonInfo text={contact?.abstract} icon={icon} {...look} />
)

/**
 * Zero friends in common count as none, so the line is left out.
 */
export const SaleCardCommonFriends = ({ contact, icon = 'add-friend', ...look }: FactProps) => (
  <SaleCardCommonInfo text={contact?.cmf ? `${contact.cmf}个共同好友` : ''} icon={icon} {...look} />
)

/**
 * Empty parts go before joining, so a lead with only a profession shows no stray separator.
 */
export const SaleCardProfessionLine = ({
  contact,
  icon = 'building',
  split_str = '/',
  ...look
}: FactProps & { split_str?: string }) => (
  <SaleCardCommonInfo
    text={[contact?.profession, contact?.major].filter(Boolean).join(split_str)}
    icon={icon}
    {...look}
  />
)
