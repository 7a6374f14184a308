/** The kinds of membership that companies buy. */
const ofCompanies = [6, 10]

export const isEnterpriseMember = ({ mem_st = 0, mem_id = 0 }: { mem_st?: number; mem_id?: number } = {}) =>
  mem_st === 1 && ofCompanies.includes(mem_id)
