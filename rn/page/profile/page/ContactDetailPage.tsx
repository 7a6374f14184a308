/*
 * Makes the profile a root page and puts its cache around the content, so that the hooks inside
 * can reach it.
 */
import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { complete_business_card } from '@/page/person/card/complete_business_card'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { ContactDetailNew } from '@/page/profile/page/ContactDetailNew'
import { goCompanyPage } from '@/page/profile/relation/goCompanyPage'

function ContactDetail() {
  // The effect returns what `goCompanyPage` returns, and React accepts only nothing or a cleanup
  // function there.
  const page = usePageContext()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => goCompanyPage(page), [])
  return (
    <ContactDetailCache>
      <ContactDetailNew />
    </ContactDetailCache>
  )
}

const ContactDetailPage = createRootPage(ContactDetail, { complete_business_card })
export default ContactDetailPage
