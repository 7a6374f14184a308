/** Offers a membership at the top of the panel that narrows a search for people. */
export const SearchSalesMemberBanner = () => null
