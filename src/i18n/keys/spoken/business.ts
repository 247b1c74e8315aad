/**
 * Keys of spoken hints; members are written `Employee` and `HTB`, but their paths say `employee`
 * and `htb`.
 */
export const business = {
  Employee: {
    filterButtonHint: "accessibility.employee.filterButtonHint",
    addButtonHint: "accessibility.employee.addButtonHint",
    sortButtonHint: "accessibility.employee.sortButtonHint",
  },
  HTB: {
    graphHint: "accessibility.htb.graphHint",
    graphHint1: "accessibility.htb.graphHint1",
    graphHint2: "accessibility.htb.graphHint2",
  },
} as const;
