declare function setTimeZone(zone: string): void;
