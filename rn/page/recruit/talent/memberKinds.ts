interface Membership {
  mem_id?: number
  mem_st?: number
}

const enterprise = 6
const recruiting = [5, 6, 13]

/** May write to talents from every list, and has groups for the whole company. */
export const EnterpriseMember = ({ mem_id, mem_st }: Membership = {}) => mem_st === 1 && mem_id === enterprise

/** Has paid for hiring. */
export const isRecruitmentMember = ({ mem_id = 0, mem_st }: Membership = {}) =>
  mem_st === 1 && recruiting.includes(mem_id)
