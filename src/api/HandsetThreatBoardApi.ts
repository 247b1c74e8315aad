import type { MobileScanRecord } from "@/stores/mobileScan";
import { Api, gatewayHost } from "./Api";

export interface ThreatBoardSummary {
  devices: { value: number };
  scans: { value: number };
  risks: { value: number };
}

export interface DailyScans {
  /** "YYYY-MM-DD" */
  scanDate: string;
  scans: number;
  risks: number;
}

export interface TopRisk {
  scanElement: string;
  scanName: string;
  count: number;
  employees: number;
}

export interface ScannedDevice {
  DeviceId: string;
  DeviceName: string;
  DeviceUser: string;
  /** The employee's member id. */
  ChildIronvaleID: string;
  /** "MM/DD/YYYY hh:mm A" */
  lastScan: string;
  totalScans: number;
  risks: number;
}

export interface ScannedDeviceDetails {
  DeviceId: string;
  DeviceName: string;
  DeviceType: string;
  DeviceUser: string;
  recentScans: { scanDate: string; ipAddress: string; mobileScanResultResponse: MobileScanRecord[] }[];
}

/** Phone scans of the employees, the "children" of a business account. Dates: "YYYY-MM-DD". */
class Client extends Api {
  getChildDailyScanList = (StartDate: string, EndDate: string) =>
    this.send<DailyScans[]>("ChildDailyScans", { StartDate, EndDate });

  getChildWidgetInfo = (StartDate: string, EndDate: string) =>
    this.send<ThreatBoardSummary>("ChildHandsetThreatBoardSummary", { StartDate, EndDate });

  getChildTopRisksList = (StartDate: string, EndDate: string) =>
    this.send<TopRisk[]>("ChildTopRisks", { StartDate, EndDate });

  getEmployeeScanDevicesList = (StartDate: string, EndDate: string) =>
    this.send<ScannedDevice[]>("ChildList", { StartDate, EndDate });

  getDeviceDetails = (StartDate: string, EndDate: string, DeviceId: string, ChildIronvaleID: string) =>
    this.send<ScannedDeviceDetails>("GetDeviceDetails", { StartDate, EndDate, DeviceId, ChildIronvaleID });

  /** Known to the business edition alone, so the prefix doesn't follow the edition. */
  private send<Answer>(action: string, body: object) {
    return this.internalPost<Answer>({ endpoint: `corvaneBusiness:api/HandsetThreatBoard/${action}`, body });
  }
}

export const HandsetThreatBoardApi = new Client(gatewayHost);
