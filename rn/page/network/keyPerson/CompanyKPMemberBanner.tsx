/*
 * Draws a rounded button that leads to the membership offer and tracks its exposure for each
 * company. The cid is the React key of the tracker, so a change of company mounts a new one, and
 * it is part of the exposure key too. A tap goes through openSchemaThrottle.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { getCompanyKpMemberPaySchema } from '@/page/network/keyPerson/getCompanyKpMemberPaySchema'

/**
 * The total only fills the label: 12 reads 解锁全部12人, and a missing one reads as 0.
 */
interface Props {
  /** The company. */
  cid?: number | string
  react_id: string
  /** All its key persons. */
  total?: number
}

/**
 * Shared by the lock and the words, which have to match.
 */
const brown = '#573300'

const { Banner, Words } = makeParts(() => ({
  Banner: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    marginVertical: 8,
    marginHorizontal: 16,
    borderRadius: 22,
    backgroundColor: '#EDCD9F',
  }),
  Words: text({ fontSize: 16, fontWeight: '600', color: brown }),
}))

/** Sells what opens all key persons of a company. */
export const CompanyKPMemberBanner = ({ cid, react_id, total = 0 }: Props) => (
  <ExposureTracker
    // Another company is another offer.
    key={cid}
    once
    event="company_kp.kp_list.member_banner"
    exposureKey={`member-banner-${cid}`}
    extra={{ cid }}
  >
    <Banner
      onPress={() => openSchemaThrottle(react_id, getCompanyKpMemberPaySchema({ fr: 'company_kp_member_banner' }))}
    >
      <IconPicture kind="lock" size={16} color={brown} />
      <Words>{`解锁全部${total}人`}</Words>
    </Banner>
  </ExposureTracker>
)
