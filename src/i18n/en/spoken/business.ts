/**
 * Holds spoken hints for the employee list and the scan chart, whose graphHint pieces carry their
 * own edge spaces for joining.
 */
export const business = {
  employee: {
    filterButtonHint: "double tap to filter the employees by status",
    addButtonHint: "double tap to add an employee",
    sortButtonHint: "double tap to sort the employees by name",
  },
  htb: {
    graphHint: "daily scans chart, Graph Data:",
    graphHint1: " for day: ",
    graphHint2: " Scan completed is: ",
  },
};
